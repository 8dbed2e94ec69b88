/*
 * Lays out a dialog that is open: heading, header, body, failure message and buttons, with the X
 * on top, all inside a DialogWindow. Dialog mounts it only while open, so the state of a running
 * or failed action starts afresh with each opening. Both buttons' handlers go through the one
 * useAction, whose running and failure decide what is shown. Props that are not taken out by name
 * travel on in rest to TypedBody and ActionRow.
 */
import { useContext } from 'react';
import { ActivityIndicator, View as PlatformView, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { rgba } from '../colors/shades';
import { Image } from '../Image/Image';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import { ActionRow } from './ActionRow';
import { CloseMark } from './CloseMark';
import { DialogBody } from './DialogBody';
import { DialogHeading } from './DialogHeading';
import type { DialogProps } from './DialogProps';
import { DialogWindow } from './DialogWindow';
import { TypedBody } from './TypedBody';
import { useAction } from './useAction';

export function OpenDialog<Element>({
  onClose,
  hideXClose = false,
  title,
  subTitle,
  text,
  header,
  children,
  bodyKey,
  fullScreen = false,
  fullHeight = false,
  minWidth = 0,
  backgroundColor = 'primary',
  backgroundColor2,
  backgroundImage,
  borderRadius = theme.borders.borderRadius.sm,
  borders = true,
  paperStyle,
  pxContent,
  paddingContainer = 1,
  noPadding = false,
  flexChildren = false,
  avoidKeyboard = true,
  oppositeColor = false,
  loading = false,
  noActions = false,
  actionClick,
  onSecondButtonClick,
  testID = 'dialog',
  ...rest
}: DialogProps<Element>) {
  // Null where no provider lies above, which is why the inset falls back to 0 further down.
  const insets = useContext(SafeAreaInsetsContext);
  const action = useAction();
  // The Enter key and the action button share this function, so both show the same wait and the
  // same failure. It stays undefined without an actionClick.
  const act = actionClick && (() => action.run(actionClick));
  // Either the caller waits for something or the dialog's own action is still running; the buttons
  // treat both alike.
  const busy = loading || action.running;
  // Rules the Enter key alone. Without it, Enter could start an action a second time while the
  // first runs, or one whose button is disabled or not shown.
  const canAct = !rest.actionButtonDisabled && !noActions && !busy;

  // Here DialogWindow leaves out the safe area, so the X has to add the top inset itself.
  const edgeToEdge = fullScreen && noPadding;
  // Such a body gets a plain view that takes the free height; the others get a scroll view as high
  // as their content.
  const fills = fullScreen || flexChildren;
  // A full screen has a body even when there is nothing in it, and that takes up the height above
  // the buttons. A header alone does not count as a body.
  const hasBody = fills || text || rest.type || children;
  // A pxContent of 0 is kept, since only a missing one gets the default: none for a list, 8 px for
  // the rest. noPadding overrides either.
  const sidePadding = pxContent ?? (rest.type === 'list' ? 0 : 1);
  // Used in one of two places: in the window's background for a full screen, else inside the
  // frame, before the content and so beneath it. The box then gets no colour of its own, which
  // would hide the picture.
  const picture = backgroundImage ? (
    <PlatformView style={StyleSheet.absoluteFill}>
      <Image src={backgroundImage} width="100%" height="100%" />
    </PlatformView>
  ) : null;

  // Later siblings lie on top, so the X comes last and can still be pressed while the spinner
  // covers the content. A new bodyKey mounts the body anew, which puts its scroll position back to
  // the top but also drops any state that the children hold.
  return (
    <DialogWindow
      onClose={onClose}
      onConfirm={canAct ? act : undefined}
      avoidKeyboard={avoidKeyboard}
      margin={fullScreen ? 0 : 20}
      edgeToEdge={edgeToEdge}
      background={
        fullScreen ? (
          <View fullHeight backgroundColor={backgroundColor} backgroundColor2={backgroundColor2}>
            {picture}
          </View>
        ) : null
      }
    >
      <PlatformView style={fullScreen ? styles.screen : [styles.frame, frameSize(minWidth, fullHeight)]}>
        {fullScreen ? null : picture}
        <View
          alignItems="center"
          spacing={2}
          px={noPadding ? 0 : sidePadding}
          pb={2}
          overflowHidden
          {...(fullScreen
            ? { flex: 1 }
            : {
                flexShrink: true,
                flexGrow: fullHeight,
                borderRadius,
                backgroundColor: backgroundImage ? null : backgroundColor,
                borderWidth: borders ? 1 : undefined,
                borderColor: borders ? rgba('white', 0.1) : undefined,
              })}
          sx={paperStyle}
        >
          <DialogHeading title={title} subTitle={subTitle} fullScreen={fullScreen} />
          {header}
          {hasBody ? (
            <DialogBody key={bodyKey} fills={fills} padding={noPadding ? 0 : paddingContainer}>
              {text ? (
                <View px={3} pt={1} pb={3}>
                  <Typography variant="h6" weight={400} color="textSecondary" align="center">
                    {text}
                  </Typography>
                </View>
              ) : null}
              <TypedBody title={title} {...rest} />
              {children}
            </DialogBody>
          ) : null}
          {action.failure ? (
            <Typography
              role="alert"
              align="center"
              color={theme.palette.error[oppositeColor ? 'gradient' : 'focus']}
              style={{ paddingLeft: 2, paddingRight: 2 }}
            >
              {action.failure}
            </Typography>
          ) : null}
          {noActions ? null : (
            <ActionRow
              {...rest}
              busy={busy}
              actionClick={act}
              onSecondButtonClick={onSecondButtonClick && (() => action.run(onSecondButtonClick))}
              onClose={onClose}
              testID={testID}
            />
          )}
        </View>
        {loading && noActions ? (
          <PlatformView style={[StyleSheet.absoluteFill, styles.busy]}>
            <ActivityIndicator size="small" color={theme.palette.text.primary} />
          </PlatformView>
        ) : null}
        {onClose && !hideXClose ? (
          <CloseMark
            onPress={onClose}
            onLightGround={oppositeColor}
            inset={edgeToEdge ? (insets?.top ?? 0) : 0}
            testID={`${testID}-x-close-btn`}
          />
        ) : null}
      </PlatformView>
    </DialogWindow>
  );
}

/** In px; a wide browser window would draw it out. */
const LARGEST_WIDTH = 600;

/**
 * The box takes the full width up to a limit, and minWidth can only raise that limit: 0 gives 600,
 * 800 gives 800. A name is first looked up among the theme's breakpoints.
 */
function frameSize(minWidth: NonNullable<DialogProps['minWidth']>, fullHeight: boolean): ViewStyle {
  const wanted = typeof minWidth === 'string' ? theme.breakpoints.values[minWidth] : minWidth;
  return { maxWidth: Math.max(wanted, LARGEST_WIDTH), flexGrow: fullHeight ? 1 : 0 };
}

/**
 * The frame clips the picture and the spinner's cover to its rounded corners. Its radius is in px,
 * hence the factor of 4 on a theme value that the box takes in units of 4 px.
 */
const styles = StyleSheet.create({
  screen: { width: '100%', flex: 1 },
  frame: {
    width: '100%',
    flexShrink: 1,
    borderRadius: theme.borders.borderRadius.sm * 4,
    overflow: 'hidden',
  },
  busy: { alignItems: 'center', justifyContent: 'center', backgroundColor: rgba('black', 0.7) },
});
