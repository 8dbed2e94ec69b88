/** Deep equality, for components that are drawn again only when a property changes in content. */
export { deepEqual as compare } from 'fast-equals';
