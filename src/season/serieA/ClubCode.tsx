import { TeamWithColor, View } from '@/components/MD';

interface ClubCodeProps {
  /** The club's long name. */
  club: string;
  /** The side on which its logo stands. */
  logoAlign: 'left' | 'right';
  /** Where it stands in its place; beside the middle of the line unless told otherwise. */
  justify?: 'center';
}

/** A club in a line with its opponent. */
export function ClubCode({ club, logoAlign, justify }: ClubCodeProps) {
  return (
    <View
      minWidth={80}
      direction="row"
      justify={justify ?? (logoAlign === 'right' ? 'flex-end' : 'flex-start')}
    >
      <TeamWithColor
        team={club}
        logo="official"
        logoSize={20}
        logoAlign={logoAlign}
        variant="h7"
        textColor="white"
        spacing={1}
        shorter
        noBackground
      />
    </View>
  );
}
