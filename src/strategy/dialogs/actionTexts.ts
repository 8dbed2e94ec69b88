/*
 * Chooses the words of the action dialog by action and by kind of element. A guest's deletion of
 * an auction is worded as leaving it.
 */
import { translation } from '@/i18n';
import type { ActionElement, ElementAction } from './elementAction';

interface ActionTexts {
  title: string;
  button: string;
  subTitle?: string;
  question?: string;
  /**
   * Filled in for each action, even where the dialog shows no name field.
   */
  nameLabel: string;
}

export function actionTexts(type: ElementAction, target: ActionElement): ActionTexts {
  const isStrategy = target.elementType === 'strategy';
  const nameLabel = translation.t(isStrategy ? 'new_strategy_name_label' : 'new_auction_name_label');
  const confirm = translation.t('confirm_dialog_action_btn');
  // There is no default: with strict checks, a new ElementAction without a case here fails to
  // compile because a path returns nothing.
  switch (type) {
    case 'create':
      return { title: 'NUOVA STRATEGIA', button: translation.t('create_strategy_label'), nameLabel };
    case 'copy':
      return { title: 'COPIA STRATEGIA', button: 'Crea Copia', nameLabel };
    case 'update':
      return { title: isStrategy ? 'MODIFICA STRATEGIA' : 'MODIFICA NOME ASTA', button: 'Salva', nameLabel };
    case 'update_credits':
      return {
        title: 'MODIFICA CREDITI',
        button: confirm,
        subTitle: isStrategy
          ? 'Cambiando i crediti tutti i prezzi verranno cambiati proporzionalmente'
          : undefined,
        nameLabel,
      };
    case 'delete':
      // isGuest is read only once the element is known not to be a strategy, which also narrows
      // its type. An own auction falls through to the deletion texts.
      if (!isStrategy && target.isGuest) {
        return {
          title: translation.t('leave_auction_label').toUpperCase(),
          button: confirm,
          question: translation.t('leave_auction_text'),
          nameLabel,
        };
      }
      return {
        title: isStrategy ? 'ELIMINA STRATEGIA' : 'ELIMINA ASTA',
        button: confirm,
        question: translation.t(
          isStrategy ? 'confirm_strategy_deletion_text' : 'confirm_auction_deletion_text',
        ),
        nameLabel,
      };
  }
}
