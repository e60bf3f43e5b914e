import { LineMatchFrame } from "../scripts/frames/LineMatchFrame";

export class Level7001 extends LineMatchFrame {}
