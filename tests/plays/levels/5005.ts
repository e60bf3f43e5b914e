export { clickAll as won } from "../finding";
