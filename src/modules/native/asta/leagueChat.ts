export { ChatComponent } from './chat/ChatComponent';
export { useLeagueChat } from './chat/useLeagueChat';
