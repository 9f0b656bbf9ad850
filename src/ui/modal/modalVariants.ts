/** The classes of a modal's parts. The dark look has the screens' ground in place of a card's. */
export function modalVariants({ isDark }: { isDark?: boolean }) {
  return {
    surface: isDark ? 'bg-background' : 'bg-card',
    header: 'shrink-0 border-b border-base-400',
    title: 'text-xl font-semibold text-foreground',
    subtitle: 'text-md text-muted-foreground',
    error: 'text-destructive-text',
  };
}
