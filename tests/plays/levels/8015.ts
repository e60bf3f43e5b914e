export { lost, won } from "./8014";
