// To show a control or a widget here, create `<Control>.examples.tsx` next to it. Each component that it exports is an
// example:
//
//     // uikit-rn/button/Button.examples.tsx
//     export const Colours = () => <Button color="g500">Создать заказ</Button>;
//     export const Disabled = () => <Button disabled>Дальше</Button>;
//
// `/?show=Button` shows all examples of a control at the window's width, and `/?show=Button.Disabled` only that one.
/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

const files = require.context('../../..', true, /\.examples\.tsx$/);

const controlOf = (file: string) => file.replace(/^.*\/|\.examples\.tsx$/g, '');
const fileOf = Object.fromEntries(files.keys().map((file) => [controlOf(file), file]));

export const controls = Object.keys(fileOf).toSorted();

export const examplesOf = (control: string): [name: string, Example: ComponentType][] => {
  const file = fileOf[control];
  return file ? Object.entries(files(file) as Record<string, ComponentType>) : [];
};
