import type { ReactNode } from 'react';

import { Box, BoxContent, Icon, Text, Title, View } from '@/design/app';

import { stack } from '../components/stack';

interface SideCardProps {
  iconName?: string;
  title: string;
  description?: string;
  /** Its button. */
  children: ReactNode;
}

/** A card below the counters that leads somewhere else. */
export function SideCard({ iconName, title, description, children }: SideCardProps) {
  return (
    <Box>
      <BoxContent style={stack.apart}>
        <View style={stack.close}>
          {!!iconName && <Icon name={iconName} size="large" align="ALIGNED_CENTER" />}
          <Title level="FIVE" typo="has-text-centered">
            {title}
          </Title>
          {!!description && (
            <Text level="TWO" typo="has-text-centered">
              {description}
            </Text>
          )}
        </View>
        {children}
      </BoxContent>
    </Box>
  );
}
