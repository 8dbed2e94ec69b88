import { Linking } from 'react-native';
import { getLaunchUrl, keepFollowedLink } from './links';

test('a restart does not follow the launch link again, however many there are; a later start does', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('brivolo://smart-link?id=5e-af');
  expect(await getLaunchUrl()).toBe('brivolo://smart-link?id=5e-af');
  for (const _restart of [1, 2]) {
    await keepFollowedLink();
    expect(await getLaunchUrl()).toBeNull();
  }
  expect(await getLaunchUrl()).toBe('brivolo://smart-link?id=5e-af');
});
