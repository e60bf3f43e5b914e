export { lost, won } from "./4251";
