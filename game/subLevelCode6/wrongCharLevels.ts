import { WrongCharFrame } from "../scripts/frames/find/WrongCharFrame";

export class Level6005 extends WrongCharFrame {
	protected readonly table = [
		[6, "今"],
		[9, "考"],
		[10, "试"],
		[12, "考"],
		[18, "回"],
		[27, "把"],
		[36, "抗"],
		[51, "关"],
		[65, "说"],
		[70, "饭"],
	] as const;
}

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

export class Level6007 extends WrongCharFrame {
	protected readonly table = [
		[6, "完"],
		[10, "爸"],
		[11, "爸"],
		[22, "桶"],
		[25, "鸡"],
		[34, "脏"],
		[36, "厕"],
		[41, "骂"],
		[43, "他"],
		[46, "他"],
		[49, "经"],
	] as const;
}

export class Level6008 extends WrongCharFrame {
	protected readonly table = [
		[2, "请"],
		[3, "假"],
		[15, "去"],
		[18, "了"],
		[20, "因"],
		[24, "的"],
		[38, "家"],
		[40, "着"],
		[43, "不"],
		[48, "到"],
		[49, "墙"],
		[58, "塌"],
	] as const;
}

export class Level6009 extends WrongCharFrame {
	protected readonly table = [
		[6, "条"],
		[7, "尊"],
		[11, "师"],
		[17, "午"],
		[21, "顿"],
		[25, "浑"],
		[27, "无"],
		[34, "炎"],
		[38, "午"],
		[42, "课"],
		[46, "批"],
	] as const;
}
