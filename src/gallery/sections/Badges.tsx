/*
 * Displays the small identity marks of clubs, roles, players, people and countries, each in its
 * usual form and in its edge cases. Everything is driven by constants and literal props, with no
 * state or handlers, so a change in looks comes from the components themselves. Images that are
 * missing or cannot load sit beside working ones for comparison.
 */
import { assets } from '@/assets';
import { ProfileIcon, View } from '@/components/MD';
import { Flag } from '@/components/MD/Flag/Flag';
import { Logo } from '@/components/MD/Logo/Logo';
import { PlayerImage } from '@/components/MD/PlayerImage/PlayerImage';
import { RoleIcon } from '@/components/MD/RoleIcon/RoleIcon';
import { TeamWithColor } from '@/components/MD/TeamWithColor/TeamWithColor';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Feeds three rows: full names, shortened names and logos alone. The names also serve as React
 * keys, so a repeated club would clash.
 */
const clubs = ['Atalanta', 'Bologna', 'Inter', 'Lecce', 'Pisa', 'Verona', 'Brescia'];
/**
 * The const assertion keeps each role a literal type instead of widening it to string, which lets
 * RoleIcon check every position.
 */
const roles = ['P', 'D', 'C', 'A', 'Por', 'Dc', 'B', 'E', 'M', 'W', 'T', 'Pc'] as const;

/**
 * An inline picture needs no request, so this icon looks the same offline. The fill is a colour
 * name because an unescaped # in a data URI would start a fragment and cut the SVG short.
 */
const portrait =
  "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><path fill='teal' d='M0 0h9v9H0z'/></svg>";

export default function Badges() {
  // The second player picture points to a reserved domain that never resolves, so it exercises a
  // failed load, while the third has no src at all. The last country, "Atlantis", does not exist
  // and tests the lookup's miss. Profile names range from two joined words to a single letter or
  // digit.
  return (
    <ScrollView>
      <Example title="TeamWithColor: names, codes">
        <View direction="row" spacing={1} wrap>
          {clubs.map((team) => (
            <TeamWithColor key={team} team={team} variant="h8" />
          ))}
        </View>
        <View direction="row" spacing={1} wrap>
          {clubs.map((team) => (
            <TeamWithColor key={team} team={team} shorter border variant="h8" px={1} />
          ))}
        </View>
      </Example>
      <Example title="TeamWithColor: with its logo, with a dot at the right, in a column, logos alone">
        <View direction="row" spacing={1} wrap>
          <TeamWithColor team="Inter" logo="official" logoSize={20} />
          <TeamWithColor team="Pisa" logo="color" logoSize={14} logoAlign="right" />
          <TeamWithColor team="Lecce" logo="official" direction="column" variant="h9" noBackground />
          {clubs.map((team) => (
            <TeamWithColor key={team} team={team} logo="official" noText noBackground />
          ))}
        </View>
      </Example>
      <Example title="RoleIcon: every role, larger, unselected">
        <View direction="row" spacing={0.5} wrap>
          {roles.map((role) => (
            <RoleIcon key={role} position={role} />
          ))}
        </View>
        <View direction="row" spacing={1}>
          <RoleIcon position="A" size={36} fontSize={18} />
          <RoleIcon position="Dc" size={36} fontSize={16} unselected />
        </View>
      </Example>
      <Example title="PlayerImage: a face, a missing one, none">
        <View direction="row" spacing={2} pt={4} wrap>
          <PlayerImage src={assets.general.empty_player} size={80} backgroundColor="secondary" />
          <PlayerImage src="https://pictures.invalid/nobody.png" size={80} />
          <PlayerImage size={80} />
          <PlayerImage src={assets.general.empty_player} size={50} borderRadius={2} />
        </View>
      </Example>
      <Example title="ProfileIcon: a picture, letters, one letter, nobody">
        <View direction="row" spacing={1}>
          <ProfileIcon image={portrait} name="Brivolo" />
          {['OrnellaBravetti', 'ivo', 'Z', '7', ''].map((name) => (
            <ProfileIcon key={name} name={name} size={35} />
          ))}
        </View>
      </Example>
      <Example title="Flag: square, round, of a country that nobody knows">
        <View direction="row" spacing={1} alignItems="center">
          {['Italy', 'Ivory Coast', 'England', 'Argentina'].map((country) => (
            <Flag key={country} country={country} height={12} />
          ))}
          <Flag country="Nigeria" type="round" height={24} />
          <Flag country="Atlantis" />
        </View>
      </Example>
      <Example title="Logo">
        <Logo />
        <Logo height={28} />
      </Example>
    </ScrollView>
  );
}
