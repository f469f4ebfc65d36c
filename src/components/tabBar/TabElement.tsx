import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Icon, IconSize, Text, TextLevels, TypographyAlign, TypographyBold } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';

import { tabPlaces } from './tabPlaces';
import { useTabAnimation } from './useTabAnimation';

interface TabElementProps {
  isFocused: boolean;
  onPress: () => void;
  iconName?: string;
  label: string;
  isIconShow: boolean;
}

/** From this width on, five names fit side by side at their full size. */
const roomyScreen = 360;

export function TabElement({ isFocused, onPress, iconName, label, isIconShow }: TabElementProps) {
  const isNarrow = useWindowDimensions().width < roomyScreen;
  const weight = isFocused ? TypographyBold.TEXT_WEIGHT_SEMIBOLD : TypographyBold.TEXT_WEIGHT_MEDIUM;
  return (
    <Pressable
      // A phone reads the first; a browser allows a button the second alone.
      accessibilityState={{ selected: isFocused }}
      aria-current={isFocused ? 'page' : undefined}
      aria-label={label}
      testID={label}
      onClick={onPress}
      style={tabPlaces.tab}
    >
      <Animated.View style={[tabPlaces.disc, useTabAnimation(isFocused, -3)]}>
        {isIconShow && <Icon name={iconName} size={IconSize.MEDIUM} />}
      </Animated.View>
      <Text
        level={isNarrow ? TextLevels.TWO : TextLevels.ONE}
        typo={[TypographyAlign.TEXT_CENTERED, weight]}
        numberOfLines={1}
        // Five names stand side by side: there is no room for larger ones.
        maxFontSizeMultiplier={1.1}
        adjustsFontSizeToFit
        testId="tabLabel"
        style={[styles.label, !isIconShow && styles.alone]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

TabElement.displayName = 'TabElement';

const styles = StyleSheet.create({
  label: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  alone: { bottom: 16 },
});
