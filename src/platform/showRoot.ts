/** On phones the native project asks for the registered component by itself. */
export function showRoot(_name: string) {}
