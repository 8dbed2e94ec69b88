import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Image, type PictureSource, rgba, Typography, View } from '@/components/MD';

interface UnpackingLayoutProps {
  navigation: { goBack(): void };
  /** Its `from` names the page that the back control leads to. */
  route?: { params?: object };
  icon: PictureSource;
  title: string;
  /** Of the one button, which leads to whatever comes next. */
  label: string;
  onNext: () => void;
  loading?: boolean;
  children?: ReactNode;
}

/** A page on which cards are turned over. */
export function UnpackingLayout({
  navigation,
  route,
  icon,
  title,
  label,
  onNext,
  loading,
  children,
}: UnpackingLayoutProps) {
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={assets.background.background_reward}
      backgroundColor={rgba('black', 0.8)}
    >
      <View direction="row" centerCenter spacing={1} px={2} pt={2}>
        <Image src={icon} width={22} height={22} resizeMode="contain" />
        <Typography variant="h5" role="heading">
          {title}
        </Typography>
      </View>
      <View flex1 centerCenter>
        {children}
      </View>
      <View p={2} borderTop={`solid 1px ${rgba('white', 0.4)}`}>
        <Button
          color="contrast"
          gradient={false}
          size="large"
          fullWidth
          loading={loading}
          onClick={onNext}
          testID="unpacking-next"
        >
          {label}
        </Button>
      </View>
    </MainLayout>
  );
}
