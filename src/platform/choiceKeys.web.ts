const steps: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** The arrows lead from one choice to the next of the same role, and Space picks as Enter does. */
export const choiceKeys: object = {
  onKeyDown(event: KeyboardEvent) {
    const choice = event.target as HTMLElement;
    const role = choice.getAttribute('role');
    const step = steps[event.key];
    if (!role || (step === undefined && event.key !== ' ')) return;
    event.preventDefault();
    event.stopPropagation();
    if (step === undefined) {
      choice.click();
      return;
    }
    const box = event.currentTarget as HTMLElement;
    const choices = Array.from(box.querySelectorAll<HTMLElement>(`[role=${role}]`));
    choices.at((choices.indexOf(choice) + step) % choices.length)?.focus();
  },
};
