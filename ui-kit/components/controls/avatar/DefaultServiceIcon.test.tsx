import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { renderInTheme } from '../../foundation/renderInTheme';
import { DefaultServiceIcon } from './DefaultServiceIcon';

const press = (role: 'button' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }));
const texts = { modalTitle: 'Wybierz awatar', cancelButtonLabel: 'Anuluj', saveButtonLabel: 'Zapisz' };

function Avatar({ save, msisdn = '600100200' }: { save: jest.Mock; msisdn?: string }) {
  const [index, setIndex] = useState(1);
  const stateManager = {
    getCurrentIndex: () => index,
    setCurrentIndex: (id: string, picked: number) => {
      save(id, picked);
      setIndex(picked);
    },
  };
  return <DefaultServiceIcon msisdn={msisdn} stateManager={stateManager} {...texts} />;
}

test('a cancelled choice is forgotten, a saved one is shown', () => {
  const save = jest.fn();
  renderInTheme(<Avatar save={save} />);
  press('button', 'Awatar 2., zmień');
  press('radio', 'Awatar 4.');
  press('button', 'Anuluj');

  press('button', 'Awatar 2., zmień');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Awatar 2.');
  press('radio', 'Awatar 5.');
  press('button', 'Zapisz');
  expect(save.mock.calls).toEqual([['600100200', 4]]);
  expect(screen.getByRole('button', { name: 'Awatar 5., zmień' })).toBeVisible();
  expect(screen.queryByRole('radio')).toBeNull();
});

test('without a number there is nothing to choose and nothing to keep', () => {
  const save = jest.fn();
  renderInTheme(<Avatar save={save} msisdn="" />);
  press('button', 'Awatar 1., zmień');
  expect(screen.queryByRole('radio')).toBeNull();
  press('button', 'Zapisz');
  expect(save).not.toHaveBeenCalled();
});

test('the chooser opens each time its flag turns true', () => {
  const onModalClose = jest.fn();
  const icon = (opens: boolean) => (
    <DefaultServiceIcon msisdn="1" openModalExternal={opens} onModalClose={onModalClose} {...texts} />
  );
  const { rerender } = renderInTheme(icon(true));
  press('button', 'Anuluj');
  rerender(icon(true));
  expect(screen.queryByText('Wybierz awatar')).toBeNull();
  rerender(icon(false));
  rerender(icon(true));
  expect(screen.getByText('Wybierz awatar')).toBeVisible();
  expect(onModalClose).toHaveBeenCalledTimes(1);
});
