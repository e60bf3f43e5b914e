import { type ToolTableEntry, ToolTrayFrame } from "../scripts/frames/ToolTrayFrame";

const tool = (
	answerId: number,
	name: string,
	spine: "zhijia" | "shouzhang" | "shouzhi",
	more: Pick<ToolTableEntry, "opens" | "voice" | "needs"> = {},
): ToolTableEntry => ({
	name,
	answerId,
	icon: `${answerId}`,
	spine: `shou_${spine}`,
	anim: [`4103_${answerId + 1}`, `idle4103_${answerId + 1}`],
	...more,
});

export const TOOLS_4103 = [
	tool(12, "指甲油", "zhijia", { needs: 11 }),
	tool(3, "胶带", "shouzhang"),
	tool(1, "棉花", "shouzhang"),
	tool(5, "镊子", "shouzhi", { opens: ["纸巾"] }),
	tool(2, "剃刀", "shouzhang", { opens: ["胶带"] }),
	tool(7, "冰块", "shouzhi", { opens: ["芸楠白药"] }),
	tool(11, "锉刀", "zhijia", { opens: ["指甲油"], voice: 1003 }),
	tool(8, "芸楠白药", "shouzhi", { opens: ["纱布"], voice: 1001 }),
	tool(4, "鹰嘴钳", "shouzhi", { opens: ["镊子"] }),
	tool(9, "纱布", "shouzhi"),
	tool(6, "纸巾", "shouzhi", { opens: ["冰块"] }),
	tool(10, "指甲剪", "zhijia", { opens: ["锉刀"], voice: 1002 }),
];

/** A manicure with twelve tools. The nail polish has to be the last of all. */
export class Level4103 extends ToolTrayFrame {
	protected total = 12;
	config = TOOLS_4103;

	protected loseComm(): void {
		this.decide();
		this.after(1.2, () => {
			this.show("close");
			this.showResult(false, 1.2);
		});
	}

	protected finish(): void {
		this.after(2.2, () => {
			this.show("yes");
			this.showResult(true, 1.2);
		});
	}
}
