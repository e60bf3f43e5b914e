/*
 * Sets up a living room in which thirteen things from a later time are to be found while a bill of
 * endless length runs through it. Most of the code draws that bill: the paper is a curve of three
 * bends, and along works out where the printed marks lie on it and how they are turned. The
 * returned object joins the row of texts with what clickScene builds. In the list the sofa comes
 * before the two who sit on it, the bill after them and the collector after the bill.
 */
import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, posing, shock } from "../kit/figures";
import { livingRoom } from "../kit/places";
import { at, line, picture, times } from "../kit/shapes";
import {
	airFryer,
	bladelessFan,
	board,
	catHeadphones,
	door,
	fingerLock,
	hoverboard,
	lamp,
	powerBank,
	router,
	smartMeter,
	smartSpeaker,
	sofa,
	sweeper,
	television,
	vrGoggles,
	wallClock,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, nearest, onBoard, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/**
 * A bend holds four points as x and y in turn: start, two points that pull the curve, and end.
 */
export default level(Level5047, () => {
	/** Three bends of paper, each from where the last one ended. */
	const BENDS = [
		[402, 172, 470, 250, 440, 330, 330, 352],
		[330, 352, 200, 376, 40, 330, 44, 400],
		[44, 400, 60, 470, 380, 400, 700, 462],
	] as const;
	// The same curve as BENDS, written as a path; change both together, or the marks leave the
	// paper. It is stroked 66 wide and then 58, which leaves an edge of 4 on either side.
	const PAPER = "M402 172C470 250 440 330 330 352C200 376 40 330 44 400C60 470 380 400 700 462";

	/** A year of electricity: it hangs down from his hand, lies over their laps and runs on over the floor. */
	const bill = picture("endless bill", 750, 500, () =>
		[
			line(PAPER, "#d9c7a6", 66),
			line(PAPER, "#fffaf0", 58),
			BENDS.map((bend, part) =>
				times(9, (i) => {
					// Half a step in from the ends, from 0.056 to 0.944, so that two marks don't
					// meet where bends join.
					const share = (i + 0.5) / 9;
					// Halfway along the first bend this gives the point 432.75, 283 and the
					// direction -25.5, 65.
					const [x, y, dx, dy] = along(bend, share);
					// In degrees, as at wants it. The direction -25.5, 65 gives about 111; atan2
					// also copes with a dx of zero.
					const turn = (Math.atan2(dy, dx) * 180) / Math.PI;
					// Nine marks to a bend leave one over when counted in fours, and adding part
					// makes up for it, so every fourth mark is red right across the joins.
					const ink = (i + part) % 4 === 2 ? "#f0464d" : "#8a7c70";
					// The mark is drawn upright and 40 long, so once turned it lies across the
					// paper, with 9 free at both edges.
					return at(x, y, line("M0 -20V4M0 12V20", ink, 6), 1, turn);
				}),
			).join(""),
		].join(""),
	);

	/** The point on a bend, and which way it runs there. */
	function along(bend: readonly number[], t: number) {
		// The cast checks nothing at run time: a bend with fewer than eight numbers would give
		// NaN.
		const [x0, y0, x1, y1, x2, y2, x3, y3] = bend as [
			number,
			number,
			number,
			number,
			number,
			number,
			number,
			number,
		];
		// The two shares add up to 1, which keeps the curve on its end points.
		const s = 1 - t;
		// The cubic Bézier formula for one axis: t = 0 gives a, and t = 1 gives d.
		const point = (a: number, b: number, c: number, d: number) =>
			s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
		// The slope of that curve without its factor of 3, since the angle depends on the ratio
		// alone.
		const way = (a: number, b: number, c: number, d: number) =>
			s * s * (b - a) + 2 * s * t * (c - b) + t * t * (d - c);
		// The caller unpacks these by position, so the order has to stay.
		return [point(x0, x1, x2, x3), point(y0, y1, y2, y3), way(x0, x1, x2, x3), way(y0, y1, y2, y3)] as const;
	}

	// Given to him twice below, so his sly face and the raised hand stay the same.
	const collects = posing(
		{ handL: [126, 200], handR: [70, 42], lean: 4, head: 4 },
		{ face: "sly", watches: "left", carries: true },
	);

	// The plant before the speaker is placed from the speaker, which gets its own place from the
	// board. The key at 16, 194 hangs 38 below its rack and has to move with it.
	return {
		row: {
			configId: 5047,
			levelName: "怀旧收电费",
			title: "1986年，收电费的来了！\n找出13样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [10, -10], width: 740 },
		...clickScene(Level5047, {
			lastWord: ["collector", "这个月的电费，够买一头牛！", "man"],
			isCrowd: false,
			marker: true,
			place: livingRoom({ wall: "#dfe3d0", only: [], freeCorners: true }),
			things: [
				thing("lamp", lamp({ style: "hanging" })).at(-150, 560),
				put(wallClock(), 262, 420, 118),
				// Everything runs on electricity, and the meter has counted it.
				onBoard(
					-366,
					-22,
					280,
					76,
					sought("无叶风扇", bladelessFan()),
					under(put("potted-plant", -20, 8, 88), sought("会说话的音箱", smartSpeaker()), "right"),
					sought("无线网", router()),
					sought("空气炸锅", airFryer()),
				),
				thing("", board({ width: 172 })).at(66, 264),
				under(
					put("framed-picture", 74, 352, 178),
					// Its corners look out.
					sought("平板电视", television({ on: true }), 74, 350, 212),
					"up",
				),
				thing("door", door({ width: 220, height: 460, open: true })).at(262, 100),
				sought("智能电表", smartMeter(), 100, 190, 84),
				sought("指纹锁", fingerLock(), 211, 200, 56),
				thing("sofa", sofa({ width: 560, height: 300 })).at(-150, -90),
				folk(
					"old-woman",
					-270,
					-260,
					{ clothes: "tunic", top: "red", pose: "sits" },
					posing({ handL: [54, 176], handR: [60, 60], lean: -5 }, { face: "shocked", watches: "right" }),
					shock(),
				).scaled(1.1),
				wearer(
					folk(
						"man-bald",
						-92,
						-272,
						{ top: "purple", pose: "sits" },
						posing(
							{ handL: [70, 60], handR: [56, 176], lean: 4 },
							{ face: "shocked", watches: "right", carries: true },
						),
						cry(),
					).scaled(1.1),
					sought("VR眼镜", vrGoggles(), -78, 76, 160),
				),
				thing("", bill).at(0, -110),
				folk("man", 226, -430, { clothes: "uniform", top: "blue" }, collects, collects)
					.scaled(1.35)
					.called("collector"),
				sought("扫码交费", qrCode(), 240, -190, 100),
				[
					sought("扫地机器人", sweeper(), -60, -350, 150),
					...wearer(
						beast("cat", -60, -340, 130, breathe()),
						sought("猫耳耳机", catHeadphones(), -100, -240, 80),
					),
				],
				sought("平衡车", hoverboard(), -206, -366, 130),
				thing("key rack", board({ width: 64, hooks: 1 })).at(16, 232),
				under(
					put("toolbox", -326, -340, 110),
					sought("充电宝", powerBank(), -326, -344, 60),
					put("key", 16, 194, 60),
				),
				nearest("potted-plant", "bucket", "basket", "thong-sandal"),
			],
		}),
	};
});
