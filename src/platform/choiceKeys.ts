/** Properties for a box of choices that let a keyboard walk through them. Phones' systems do that by themselves. */
export const choiceKeys: object = {};
