import { cloneElement, type ReactElement, type ReactNode } from 'react';

interface RichTextProps {
  /** With runs such as "<highlight>crediti</highlight>" and marks such as "<icon/>". */
  text: string;
  /** What draws each tag, by name. A run whose tag has no element looks like the text around it. */
  tags: Readonly<Record<string, ReactElement<{ children?: ReactNode }>>>;
}

const TAGGED = /<(\w+)>([\s\S]*?)<\/\1>|<(\w+)\/>/g;

/** Stands inside a `Typography`, whose look the untagged words take. */
export function RichText({ text, tags }: RichTextProps): ReactNode {
  const drawn: ReactNode[] = [];
  let end = 0;
  for (const { 0: tagged, 1: run = '', 2: words, 3: mark = run, index } of text.matchAll(TAGGED)) {
    const element = tags[mark];
    drawn.push(text.slice(end, index));
    drawn.push(element ? cloneElement(element, { key: index }, words ?? element.props.children) : words);
    end = index + tagged.length;
  }
  drawn.push(text.slice(end));
  return drawn;
}
