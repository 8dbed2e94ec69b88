/** A closed tab may report either event, and gets no time beyond it: only what is sent at once arrives. */
export function onAppLeave(listener: () => void): void {
  window.addEventListener('pagehide', listener);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') listener();
  });
}
