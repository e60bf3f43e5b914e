export { lost, won } from "./9015";
