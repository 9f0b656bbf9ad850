/*
 * Gathers the English texts into one object with a property for each namespace. The property names
 * are part of the text keys: 'vm_core:core.logInLabel' means `core.logInLabel` within `vm_core`,
 * so a renamed property leaves its keys without a text.
 */
import { sb_base } from './sb_base';
import { sb_betSlip } from './sb_betSlip';
import { sb_betSlipMessages } from './sb_betSlipMessages';
import { sb_carousel } from './sb_carousel';
import { sb_chat } from './sb_chat';
import { sb_fantasy } from './sb_fantasy';
import { sb_favourites } from './sb_favourites';
import { sb_live } from './sb_live';
import { sb_mobileUpdate } from './sb_mobileUpdate';
import { sb_myBets } from './sb_myBets';
import { sb_sports } from './sb_sports';
import { sb_virtualSports } from './sb_virtualSports';
import { vm_common } from './vm_common';
import { vm_core } from './vm_core';

export const en = {
  sb_base,
  sb_betSlip,
  sb_betSlipMessages,
  sb_carousel,
  sb_chat,
  sb_favourites,
  sb_live,
  sb_mobileUpdate,
  sb_myBets,
  sb_sports,
  sb_fantasy,
  sb_virtualSports,
  vm_core,
  vm_common,
};
