import { WrongCharFrame } from "../scripts/frames/WrongCharFrame";

export class Level6006 extends WrongCharFrame {
	protected readonly table = [
		[3, "雪"],
		[6, "昨"],
		[13, "雪"],
		[15, "今"],
		[22, "冷"],
		[40, "部"],
		[43, "雪"],
		[45, "校"],
		[46, "长"],
		[48, "织"],
		[73, "级"],
		[56, "雪"],
	] as const;
}
