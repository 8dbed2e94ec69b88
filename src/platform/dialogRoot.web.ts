const keepInside = (event: Event) => event.stopPropagation();

/**
 * The box itself takes the focus when the dialog opens, and again when a field is left: Enter then confirms.
 * While something in the box has the focus, the key belongs to that.
 */
export function dialogRoot(confirm: (() => void) | undefined): object {
  return {
    tabIndex: -1,
    // For the components around the dialog, a press in it would be one on them.
    onClick: keepInside,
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
