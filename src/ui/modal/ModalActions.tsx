/*
 * Renders the buttons of a modal from one of three forms: a finished element, a component, or a
 * list of button properties.
 */
import { createElement, isValidElement, use } from 'react';
import type { ViewProps } from 'react-native';
import { ModalEntryContext, type ModalConfig } from '@/kit/modals';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { ModalActionButton } from './ModalActionButton';

interface ModalActionsProps extends ViewProps {
  actions: NonNullable<ModalConfig['actionButtons']>;
  className?: string;
}

export function ModalActions({ actions, className, ...box }: ModalActionsProps) {
  const opening = use(ModalEntryContext)?.opening;
  // Only the whole class counts: with 'md:flex-row' no button gets 'flex-1'.
  const isRow = className?.split(' ').includes('flex-row');

  function renderActions() {
    // An element is no array either, so without this check it would reach `createElement` as if it
    // were a component.
    if (isValidElement(actions)) return actions;
    if (!Array.isArray(actions)) return createElement(actions);
    return actions.map((button, index) => (
      <ModalActionButton
        // New buttons for each body: the spinner of an old one must not block them.
        key={`${opening}-${index}`}
        {...button}
        className={cn(isRow && 'flex-1', button.className)}
      />
    ));
  }

  return (
    <Box {...box} className={cn('shrink-0 gap-2 px-4 pt-2 pb-4', className)}>
      {renderActions()}
    </Box>
  );
}
