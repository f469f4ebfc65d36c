import { Title, TitleLevels } from '@/design/app';

/** The title in the header of a stack. */
export function HeaderTitleNav({ title }: { title: string }) {
  return (
    <Title level={TitleLevels.FIVE} typo="has-text-centered">
      {title}
    </Title>
  );
}
