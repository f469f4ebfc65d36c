import { List, ListItem, Text } from '@/design/app';

/** Short texts, each behind a bullet, at the size of a screen's ordinary text. */
export const BulletList = ({ items }: { items: string[] }) => (
  <List>
    {items.map((item) => (
      <ListItem key={item}>
        <Text level="TWO">{item}</Text>
      </ListItem>
    ))}
  </List>
);
