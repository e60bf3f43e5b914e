export { lost, won } from "./8001";
