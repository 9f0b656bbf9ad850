import { AnimationsSection } from './ui/AnimationsSection';
import { ButtonsSection } from './ui/ButtonsSection';
import { ChoiceFieldsSection } from './ui/ChoiceFieldsSection';
import { ContentSection } from './ui/ContentSection';
import { FormatsSection } from './ui/FormatsSection';
import { FormKitSection } from './ui/FormKitSection';
import { HeadersSection } from './ui/HeadersSection';
import { IconsSection } from './ui/IconsSection';
import { InputsSection } from './ui/InputsSection';
import { ListsSection } from './ui/ListsSection';
import { ModalsSection } from './ui/ModalsSection';
import { MotionSection } from './ui/MotionSection';
import { OddsButtonSection } from './ui/OddsButtonSection';
import { SkeletonsSection } from './ui/SkeletonsSection';
import { StakeInputsSection } from './ui/StakeInputsSection';
import { StatusSection } from './ui/StatusSection';
import { TabsSection } from './ui/TabsSection';
import { TextFieldsSection } from './ui/TextFieldsSection';
import { TextsSection } from './ui/TextsSection';
import { ThemeSection } from './ui/ThemeSection';
import { ToastsSection } from './ui/ToastsSection';
import { TooltipsSection } from './ui/TooltipsSection';
import { WebViewSection } from './ui/WebViewSection';

/** Each under the name that `?section=` takes. */
export const sections = {
  theme: ThemeSection,
  icons: IconsSection,
  buttons: ButtonsSection,
  oddsButton: OddsButtonSection,
  headers: HeadersSection,
  lists: ListsSection,
  motion: MotionSection,
  animations: AnimationsSection,
  content: ContentSection,
  webView: WebViewSection,
  skeletons: SkeletonsSection,
  status: StatusSection,
  modals: ModalsSection,
  toasts: ToastsSection,
  tooltips: TooltipsSection,
  tabs: TabsSection,
  texts: TextsSection,
  choiceFields: ChoiceFieldsSection,
  formKit: FormKitSection,
  formats: FormatsSection,
  inputs: InputsSection,
  stakeInputs: StakeInputsSection,
  textFields: TextFieldsSection,
};
