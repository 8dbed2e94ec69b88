/*
 * Renders RichText inside a Text and checks two things: the words as read, and which runs were
 * drawn by a tag's element.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RichText } from './RichText';

/**
 * There is no `dark` here, so the last case below keeps its words but gets no element.
 */
const tags = {
  highlight: <Text testID="highlight" />,
  icon: <Text>*</Text>,
  0: <Text testID="numbered" />,
};

// Also covers what must stay plain text: a '<3' inside a run and an unfinished '<b' at the end.
test.each([
  ['Le Tue <highlight>Fasce</highlight>', 'Le Tue Fasce', ['Fasce']],
  [
    '<highlight>Uno</highlight>\n\n<highlight>due\ntre</highlight> fine',
    'Uno\n\ndue\ntre fine',
    ['Uno', 'due\ntre'],
  ],
  ['Sconto di 5<icon/> oggi', 'Sconto di 5* oggi', []],
  ['<highlight>Real <3 & Amici</highlight> batte <b', 'Real <3 & Amici batte <b', ['Real <3 & Amici']],
  ['Vince <dark>chi fa più punti</dark>', 'Vince chi fa più punti', []],
])('%j reads %j', (text, read, highlighted) => {
  render(
    <Text testID="whole">
      <RichText text={text} tags={tags} />
    </Text>,
  );
  // The default normalizer trims and collapses white space, which would hide lost line breaks.
  expect(screen.getByTestId('whole')).toHaveTextContent(read, { normalizer: (found) => found });
  const runs = screen.queryAllByTestId('highlight');
  // Compares the words handed to each element, in order.
  expect(runs.map((run) => run.props.children)).toEqual(highlighted);
});

test('a numbered tag is drawn by the element of that position', () => {
  render(
    <Text>
      <RichText text="<0>Luna in Brivolo Manager</0>" tags={tags} />
    </Text>,
  );
  expect(screen.getByTestId('numbered')).toHaveTextContent('Luna in Brivolo Manager');
});
