import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Coin } from '../Coin/Coin';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/pictureSource';
import { Typography } from '../Typography/Typography';
import type { ColorName } from '../theme/palette';
import { View } from '../View/View';
import { type TileLookProps, tileLook } from './tileLook';

export interface ButtonTileProps extends TileLookProps {
  title?: string;
  /** Of a long tile. */
  description?: string;
  image?: PictureSource;
  /** Where the backdrop of a long tile runs to; it is darkened so that texts stay legible on any pair. */
  backgroundColor2?: ColorName;
  /** A line with the users icon, above the title. */
  header?: string;
  headerCustom?: ReactNode;
  /** Shown with a coin under the title. */
  price?: number;
  maxLines?: number;
  onClick?: (event: GestureResponderEvent) => void;
  testID?: string;
}

export function ButtonTile(props: ButtonTileProps) {
  const { type = 'round', title, description, image, header, price, roundImage } = props;
  const { maxLines = type === 'long' ? 1 : 2 } = props;
  const isLong = type === 'long';
  const look = tileLook(props);
  const picture = (
    <View style={look.image}>
      <Image src={image} width="100%" height="100%" />
    </View>
  );
  return (
    <View
      spacing={1}
      overflowHidden
      fullWidth={isLong}
      flex1={type === 'squared' && !props.width}
      alignItems={type === 'round' ? 'center' : undefined}
    >
      <View
        clickable
        fullWidth
        onClick={props.onClick}
        testID={props.testID}
        role="button"
        aria-label={type === 'round' ? title : undefined}
        style={look.container}
      >
        {isLong && <TileGround from={props.backgroundColor} to={props.backgroundColor2} />}
        {image ? (
          <View style={look.imageContainer}>
            {roundImage ? (
              <View borderRadius={1000} overflowHidden>
                {picture}
              </View>
            ) : (
              picture
            )}
          </View>
        ) : null}
        {header ? (
          <View direction="row" centerCenter spacing={0.5}>
            <Icon src={assets.icons.light.users} fontSize={15} />
            <Typography>{header}</Typography>
          </View>
        ) : null}
        {props.headerCustom}
        <View style={look.bodyContainer}>
          {type !== 'round' && (
            <View style={look.titleContainer}>
              <Typography align="center" maxLines={maxLines} style={look.title}>
                {title}
              </Typography>
            </View>
          )}
          {price === undefined ? null : (
            <View mt={1}>
              <Coin value={price} size={14} variant="body1" textColor="textSecondary" spacing={0.5} />
            </View>
          )}
          {isLong && description ? (
            <Typography maxLines={2} style={look.description}>
              {description}
            </Typography>
          ) : null}
        </View>
        {isLong && (
          <View p={2} centerCenter>
            <Icon name="chevron_right" fontSize={25} />
          </View>
        )}
      </View>
      {type === 'round' && title ? (
        <Typography align="center" maxLines={1} style={look.title}>
          {title}
        </Typography>
      ) : null}
    </View>
  );
}

function TileGround({ from, to }: { from?: ColorName; to?: ColorName }) {
  return (
    <View
      backgroundColor={from}
      backgroundColor2={to}
      border={`solid 1px ${rgba('white', 0.2)}`}
      borderRadius={5}
      overflowHidden
      style={StyleSheet.absoluteFill}
    >
      {to ? <View backgroundColor={rgba('black', 0.3)} style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}
