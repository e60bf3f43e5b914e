export { lost, won } from "./8003";
