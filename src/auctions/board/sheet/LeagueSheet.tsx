import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { createContext, type ReactNode, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BottomModal,
  darken,
  fillUnder,
  Icon,
  PlatformView,
  SheetBackdrop,
  SheetCloseButton,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { ChatComponent, useLeagueChat } from '@/modules/native/asta/leagueChat';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { JoinLeagueButton } from '../join/JoinLeagueButton';
import { type BoardLeague, isMemberOf, nameOf } from '../list/boardLeague';
import { FindFantaLeagueRules } from '../rules/FindFantaLeagueRules';
import { FindFantaLeagueInfo } from './FindFantaLeagueInfo';
import { type LeagueTab, LeagueTabs } from './LeagueTabs';
import { chatOf, countUnseen } from './leagueChat';

interface LeagueSheetProps {
  league: BoardLeague;
  /** The sheet has gone down again. */
  onClose: () => void;
}

const snapPoints = ['94%'];

/** One public league: its rules and the way into it, or all that its members do there. */
export function LeagueSheet({ league, onClose }: LeagueSheetProps) {
  const { isIscritto } = league;
  const isStill = useReducedMotion();
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState<LeagueTab>(isIscritto ? 'info' : 'rules');
  const shown = isIscritto ? tab : 'rules';
  const { gradient } = colorsOf(league);

  return (
    <ShownLeague value={league}>
      <BottomModal
        snapPoints={snapPoints}
        animateOnMount={!isStill}
        enablePanDownToClose
        enableOverDrag={false}
        // The chat scrolls by itself.
        enableContentPanningGesture={shown !== 'chat'}
        backdropComponent={SheetBackdrop}
        handleComponent={Handle}
        backgroundStyle={styles.background}
        onClose={onClose}
      >
        <LinearGradient
          // The entry's main colour is too light for small text.
          colors={[gradient, darken(gradient, 0.5)]}
          start={topLeft}
          end={bottomRight}
          style={[styles.content, { paddingBottom: bottom + BELOW_CONTENT }]}
        >
          {isIscritto ? (
            <MemberView league={league} shown={shown} onShow={setTab} />
          ) : (
            <>
              <Scrolling>
                <FindFantaLeagueRules league={league} />
              </Scrolling>
              <JoinLeagueButton league={league} />
            </>
          )}
        </LinearGradient>
      </BottomModal>
    </ShownLeague>
  );
}

interface MemberViewProps {
  league: BoardLeague;
  shown: LeagueTab;
  onShow: (tab: LeagueTab) => void;
}

function MemberView({ league, shown, onShow }: MemberViewProps) {
  const uid = useAppSelector(selectCurrentUser)?.uid ?? '';
  const isFocused = useIsFocused();
  const chat = chatOf(league);
  const messages = useLeagueChat(chat);
  return (
    <>
      {shown === 'chat' ? (
        <ChatComponent
          league={chat}
          messages={messages}
          isVisible={isFocused}
          canWrite={isMemberOf(league, uid)}
        />
      ) : (
        <Scrolling key={shown}>
          {shown === 'info' ? (
            <FindFantaLeagueInfo league={league} />
          ) : (
            <FindFantaLeagueRules league={league} />
          )}
        </Scrolling>
      )}
      <LeagueTabs shown={shown} onShow={onShow} unseen={countUnseen(messages ?? [], uid)} />
    </>
  );
}

const Scrolling = ({ children }: { children: ReactNode }) => (
  <View bottomModal scrollable flex={1}>
    {children}
  </View>
);

/** For the handle, which the sheet draws by itself. */
const ShownLeague = createContext<BoardLeague | undefined>(undefined);

function Handle() {
  const league = use(ShownLeague);
  const { close } = useBottomSheet();
  if (!league) return null;
  const backgroundColor = fillUnder(theme.palette.text.primary, colorsOf(league).main);
  return (
    <PlatformView style={[styles.handle, { backgroundColor }]}>
      <Icon name="maximize" fontSize={30} sx={styles.grip} />
      <Typography role="heading" variant="h6" align="center" maxLines={2}>
        {nameOf(league)}
      </Typography>
      <SheetCloseButton onClick={() => close()} testID="league-sheet-close" />
    </PlatformView>
  );
}

const colorsOf = ({ isIscritto }: BoardLeague) => theme.palette[isIscritto ? 'fuksia' : 'info'];

/** In px, besides the phone's own inset. */
const BELOW_CONTENT = 8;

const topLeft = { x: 0, y: 0 };
const bottomRight = { x: 1, y: 1 };

const styles = StyleSheet.create({
  background: { backgroundColor: theme.palette.black.main },
  handle: {
    minHeight: 60,
    paddingTop: 12,
    paddingBottom: 4,
    /** Beside the X. */
    paddingHorizontal: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  grip: { position: 'absolute', top: 0 },
  // Else the ground shows through between the handle and this. Phones lay it out before they know the sheet's height.
  content: { flex: 1, flexShrink: 1, marginTop: -1, paddingTop: 12, paddingHorizontal: 12 },
});
