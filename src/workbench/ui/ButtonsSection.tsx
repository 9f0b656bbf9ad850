/*
 * Lays out two families of buttons in their different states, followed by icon buttons. The first
 * family is listed from the `ButtonVariants` object and the second from a list kept by hand, and
 * each variant gets a row of its own. Disabled and loading are real props, while the pressed look
 * of the first family is imitated with a style, so that it can be seen without a touch.
 */
import { Box, Button as KitButton, type KitButtonVariant } from '@/kit/ui';
import { Button, ButtonVariants, getButtonLooks } from '@/ui/button';
import { Close, Passkey, Search } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { useTheme } from '@/ui/theme';
import { Sample, Section } from '../Section';

/**
 * The annotation makes the compiler reject a name that is not a variant, but it does not notice a
 * missing one. A variant added to the kit has to be added here too, whereas a new entry in
 * `ButtonVariants` gets its row without a change.
 */
const KIT_VARIANTS: KitButtonVariant[] = [
  'primary',
  'secondary',
  'success',
  'destructive',
  'outline',
  'outlinePrimary',
  'outlineSuccess',
  'ghost',
  'link',
];

/**
 * Gives the icon buttons a handler to call without any effect on the page.
 */
const doNothing = () => {};

export function ButtonsSection() {
  const { theme } = useTheme();
  // Taken from the current theme on each render, so the imitated pressed look follows a theme
  // change. It is indexed by variant and must have an entry for each one, since
  // `looks[variant].pressed` is read without a check.
  const looks = getButtonLooks(theme);

  return (
    <Section title="Buttons">
      {Object.values(ButtonVariants).map((variant) => (
        <Sample key={variant} label={`${variant}: normal, pressed, disabled, loading`}>
          <Box className="flex-row gap-2">
            <Button className="flex-1" variant={variant} title="Postaw" />
            <Button
              className="flex-1"
              variant={variant}
              title="Postaw"
              buttonStyle={looks[variant].pressed}
            />
            <Button className="flex-1" variant={variant} title="Postaw" disabled />
            <Button className="flex-1" variant={variant} title="Postaw" loading />
          </Box>
        </Sample>
      ))}
      <Sample label="Big; with an icon; with a long title">
        <Button size="big" title="Zaloguj się" />
        <Button size="big" variant="outlineWhite" title="Użyj klucza dostępu" icon={<Passkey />} />
        <Button
          size="big"
          variant="confirm"
          title="Zaakceptuj zmienione kursy i postaw zakład za 1 000,00 PLN"
        />
      </Sample>
      {KIT_VARIANTS.map((variant) => (
        <Sample key={variant} label={`Class-styled ${variant}: normal, disabled, loading`}>
          <Box className="flex-row gap-2">
            <KitButton className="flex-1" variant={variant}>
              Wypłać
            </KitButton>
            <KitButton className="flex-1" variant={variant} disabled>
              Wypłać
            </KitButton>
            <KitButton className="flex-1" variant={variant} loading>
              Wypłać
            </KitButton>
          </Box>
        </Sample>
      ))}
      <Sample label="Icon buttons">
        <Box className="flex-row items-center gap-6 py-2">
          <IconButton aria-label="Szukaj" icon={Search} onPress={doNothing} />
          <IconButton
            aria-label="Zamknij"
            icon={<Close width={16} height={16} />}
            onPress={doNothing}
          />
        </Box>
      </Sample>
    </Section>
  );
}
