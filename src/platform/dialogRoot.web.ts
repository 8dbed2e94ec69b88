const keepInside = (event: Event) => event.stopPropagation();

/** React hands events on to the components around a window, wherever the page draws it. */
export const windowRoot: object = { onClick: keepInside, onKeyDown: keepInside };

/**
 * The box itself takes the focus when the dialog opens, and again when a field is left: Enter then confirms.
 * While something in the box has the focus, the key belongs to that.
 */
export function dialogRoot(confirm: (() => void) | undefined): object {
  return {
    tabIndex: -1,
    ...windowRoot,
    onKeyDown(event: KeyboardEvent) {
      keepInside(event);
      if (event.key !== 'Enter' || event.repeat || event.target !== event.currentTarget) return;
      event.preventDefault();
      confirm?.();
    },
    onBlur({ currentTarget, relatedTarget }: FocusEvent) {
      const isNowhere = !relatedTarget && document.activeElement === document.body;
      if (isNowhere) (currentTarget as HTMLElement).focus();
    },
  };
}
