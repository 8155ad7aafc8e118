import { useState } from 'react';
import { useMount } from '@core/hooks';
import type { PickedPhoto } from '@platform/files';
import { setCropper } from './cropPhoto';
import { CropScreen } from './CropScreen';
import type { PhotoRequest } from './photoRequest';

type Task = {
  photo: PickedPhoto;
  request: PhotoRequest;
  resolve: (cropped: PickedPhoto) => void;
  reject: (error: unknown) => void;
};

/** Shows the crop screen whenever `cropPhoto` is called. Mount it once, after everything it has to cover. */
export function PhotoCropper() {
  const [tasks, setTasks] = useState<Task[]>([]);
  useMount(() =>
    setCropper(
      (photo, request) =>
        new Promise((resolve, reject) => {
          setTasks((waiting) => [...waiting, { photo, request, resolve, reject }]);
        }),
    ),
  );
  const task = tasks[0];
  if (!task) return null;
  const end = () => setTasks(([_done, ...waiting]) => waiting);
  return (
    <CropScreen
      key={task.photo.path}
      photo={task.photo}
      request={task.request}
      onCropped={(cropped) => {
        end();
        task.resolve(cropped);
      }}
      onFailed={(error) => {
        end();
        task.reject(error);
      }}
    />
  );
}
