/*
 * Turns the kit's box props into a platform view. boxLook works out the style, passedOn gets the
 * names the kit handles itself, and withDividers prepares the children. All three run before the
 * choice between Layers and a bare platform view, so both branches start from the same results.
 */
import { View as PlatformView } from 'react-native';
import { passedOn } from '../styles/passedOn';
import { useRes } from '../theme/ResProvider';
import { theme } from '../theme/theme';
import { boxLook, lookNames } from './boxLook';
import { withDividers } from './dividers';
import { Layers, needsLayers } from './Layers';
import type { BehaviourProps, LookProps, PassedOnProps, ViewProps } from './ViewProps';

/**
 * The Record type makes a missing name a compile error: a new behaviour prop has to be listed
 * here, a new look prop in lookNames.
 */
const ownNames: Readonly<Record<keyof LookProps | keyof BehaviourProps, true>> = {
  ...lookNames,
  children: true,
  gradientDirection: true,
  divider: true,
  dividerMargin: true,
  clickable: true,
  onClick: true,
  activeOpacity: true,
  handleScroll: true,
  blockScroll: true,
  bottomModal: true,
  animated: true,
  animationStarter: true,
  startHeight: true,
  endHeight: true,
  animationSpeed: true,
  blur: true,
  blurAmount: true,
  backgroundImage: true,
  imageStyle: true,
  resizeMode: true,
  avoidKeyboard: true,
};

/** The kit's box: every screen is laid out with it. */
export function View(props: ViewProps) {
  const { palette = theme.palette } = useRes();
  const look = boxLook(palette, props);
  const passed = passedOn<PassedOnProps>(ownNames, props);
  const children = withDividers(palette, props);
  if (needsLayers(props)) {
    return (
      <Layers box={props} look={look} passed={passed}>
        {children}
      </Layers>
    );
  }
  return (
    <PlatformView {...passed} style={look.style}>
      {children}
    </PlatformView>
  );
}
