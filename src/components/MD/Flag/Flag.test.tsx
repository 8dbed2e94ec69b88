/*
 * Checks that known names in several spellings give a flag of the default size, and that a missing
 * or unknown country renders nothing at all.
 */
import { render, screen } from '@testing-library/react-native';
import { Flag } from './Flag';

test.each(['Italy', 'Ivory Coast', 'Cote D’Ivoire', 'england'])('%s has a flag', (country) => {
  render(<Flag country={country} />);
  expect(screen.getByLabelText(country)).toHaveStyle({ width: 15, height: 10 });
});

test.each([undefined, null, '', 'Atlantis'])('%s shows nobody else’s flag', (country) => {
  const { toJSON } = render(<Flag country={country} />);
  expect(toJSON()).toBeNull();
});
