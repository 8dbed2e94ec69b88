export {
  getLastUpdate,
  listenBanner,
  listenInfoFormazione,
  unlistenBanner,
  unlistenInfoFormazione,
} from './liveValues';
