import { itemTable, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { hide, loop, say, wait } from "../scripts/frames/shared/cues";

/** One of them can't sleep for the heat, the other one for the cold. */
export class Level4281 extends PropBarFrame {
	protected total = 15;
	protected intro = [say(1)];
	config = {
		...itemTable("", {
			chuang_hu: right(2, "idle2", { spineName: "chuang_hu", rest: "idle2" }),
			deng: right(3, "idle2", { spineName: "deng", rest: "idle2" }),
			bei: right(16, undefined, { before: [hide("bei")] }),
		}),
		...this.props("huangshang", 4, ["西瓜", "扇子", "冰块", "雪糕", "凉席", "冷水"]),
		...this.props("huanhuan", 10, ["棉袜", "热茶", "围巾", "火炉", "猫咪", "烤红薯"]),
	};
	protected closing = [loop("huangshang", "sleeps"), loop("huanhuan", "sleeps"), wait(1), say(11), wait(1.2)];

	/** What does one of them good. */
	private props(spineName: string, answer: number, names: readonly string[]): Record<string, PropTableEntry> {
		return Object.fromEntries(
			names.map((iconName, i) => [
				`${answer + i}`,
				{ ...right(20 + answer + i, `4281_${answer + i}`), iconName, spineName, answerId: answer + i },
			]),
		);
	}
}
