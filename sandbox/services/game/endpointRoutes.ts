import type { gameMethodsMap } from '@/api/game/gameMethodsMap';
import type { Routes } from '../../http/routes';
import { refuse } from './refuse';

/** Some of the game's endpoints by their names. */
export type EndpointRoutes = { [Name in keyof typeof gameMethodsMap]?: Routes[string] };

/** For what the game does not play yet. */
export const refuseEarly = () => refuse('NOT_BEGUN', 'Il gioco non è ancora aperto: riprova più avanti');
