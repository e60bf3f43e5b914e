/*
 * Sets up the care of a mermaid's new foot: a dozen layers of dirt, shells, nails and sores lie on
 * one foot, and each tool takes one away or turns it into the next. The layers are drawn in the
 * foot's own coordinates, and two small helpers bring them to the stage upside down, since she
 * sits opposite. One table of tool pictures serves the items and the tools at work alike. The
 * names of the layers tie the tools to them, and hidden layers wait for the step that shows them.
 */
import type { Picture } from "../../engine";
import { Level4102, TOOLS_4102 } from "../../game/subLevelCode4/Level4102";
import { adore, lowHat, posing, rage, swim, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { stage, underwater } from "../kit/places";
import { at, box, disc, drawing, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { caked } from "../kit/soiled";
import { effect, voice } from "../kit/sounds";
import {
	footBack,
	footHair,
	footNails,
	footScales,
	nailClippers,
	nailFile,
	nailPick,
	ointment,
	tweezers,
} from "../kit/things";
import { scraper } from "../kit/things/cleaners";
import { pocketKnife } from "../kit/things/pocketKnife";
import { rag } from "../kit/things/rag";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";
import { toolItems, worker } from "../scene/worker";

/**
 * `TOOLS_4102` comes from the same module as the class, and its keys are the names of the tools
 * here. They are used for the pictures, the items and the four workers.
 */
export default level(Level4102, () => {
	// Sixteen spines, each 0.3927 further round, which is a sixteenth of a full turn in radians.
	// They are 56 long and start at the centre; the body, painted later with a radius of 34,
	// leaves 22 of each in sight.
	const urchin = picture(
		"urchin",
		120,
		120,
		() =>
			times(16, (i) =>
				line(`M60 60L${60 + 56 * Math.cos(i * 0.3927)} ${60 + 56 * Math.sin(i * 0.3927)}`, "#4a2f6b", 6),
			) +
			disc(60, 60, 34, "#5f3f8a") +
			disc(50, 50, 9, "#8a66b8"),
	);
	// The swelling that the urchin leaves. It shares `SORE` with the urchin, the sore and the
	// cream, so each of them appears right where the one before it was.
	const lump = picture(
		"lump",
		100,
		90,
		() => oval(50, 50, 44, 38, "#f28b8b") + oval(50, 46, 30, 26, "#ffc4b8") + oval(40, 36, 8, 6, "#ffffff"),
	);
	// Drawn in the lump's frame, with about the size and place of its pale inner part. When the
	// lump is pricked, it seems to go flat and doesn't move.
	const sore = picture("sore", 100, 90, () => oval(50, 46, 30, 24, "#f07a7a"));
	// Wider than the sore by 12 on either side and higher by 6 above and below, so that nothing
	// red looks out once it is put on.
	const cream = picture(
		"cream",
		110,
		90,
		() => oval(55, 46, 42, 30, "#ffffff") + line("M30 46Q42 30 55 46T80 44", "#dbeaf5", 7),
	);

	/** Sits in her hair, not on top of it. */
	const comb = lowHat(
		61,
		picture("shell in the hair", 170, 120, () => at(104, 52, markup(icon("spiral-shell", 64)), 1, 24)),
	);

	// One tone for both feet and for the sole that kicks, so that they are seen to belong to the
	// same woman.
	const SKIN = "#ffdcbf";

	/** The sole of her other foot, on its way to whoever hurts her. */
	const kick = picture(
		"kick",
		260,
		360,
		() =>
			shape(
				"M52 122Q40 200 78 246Q62 336 126 350Q196 346 186 262Q222 206 214 134Q196 92 132 94Q72 92 52 122z",
				"#dd9f78",
			) +
			shape(
				"M58 124Q48 196 86 244Q70 328 126 342Q188 338 178 260Q212 204 206 136Q190 100 132 102Q78 100 58 124z",
				SKIN,
			) +
			disc(74, 62, 39, "#dd9f78") +
			disc(74, 62, 33, SKIN) +
			times(4, (i) => disc(124 + i * 27, 60 + i * i * 6, 23 - i * 2, "#dd9f78")) +
			times(4, (i) => disc(124 + i * 27, 60 + i * i * 6, 18 - i * 2, SKIN)) +
			[
				oval(74, 60, 20, 18, "#ffae98"),
				times(4, (i) => disc(124 + i * 27, 59 + i * i * 6, 10 - i, "#ffae98")),
				oval(94, 146, 30, 24, "#ffae98"),
				oval(168, 150, 30, 26, "#ffae98"),
				oval(128, 292, 36, 34, "#ffae98"),
			].join(""),
	);

	/** Seen from above, as the foot is: it covers the toes, and the heel is out of sight. */
	const shoe = picture(
		"dancing shoe",
		620,
		860,
		() =>
			line("M96 300Q92 440 166 590Q186 670 182 730M556 320Q570 440 500 590Q474 670 474 730", "#b3202e", 30) +
			shape(
				"M84 330Q60 90 250 62Q480 44 566 250Q580 330 556 400Q470 300 326 322Q170 340 112 420Q88 380 84 330z",
				"#d8323c",
			) +
			line("M130 190Q200 96 320 104", "#ff8a8f", 16) +
			shape("M326 300Q250 240 236 300T326 316Q416 380 420 316T326 300z", "#ffcf4a") +
			disc(326, 306, 20, "#f5a623"),
	);

	/** Sand from the sea floor, caked by now. */
	const mud = drawing("caked sand", 620, 860, () =>
		caked(
			[
				[156, 446, 34],
				[136, 480, 22],
				[484, 540, 40],
				[300, 268, 26],
			],
			"#b98a55",
		),
	);

	/** Her gown falls over her knees as she sits: only her feet come out from under it. */
	const skirt = picture("skirt", 420, 270, () => {
		// Six waves from right to left, starting at (410, 236). Each ends 66.7 further left, the
		// first at 343.3 and the last at 9.8, which is where the left side of the skirt begins.
		// The bend lies halfway between two ends: 377 for the first.
		const hem = times(6, (i) => `Q${377 - i * 66.7} 262 ${343.3 - i * 66.7} 236`);
		// Down the right side, back along the hem, and up the left side to the waist. The hem fits
		// in because the right side stops exactly at its starting point.
		const cloth = `M122 10H298Q302 40 318 56Q408 80 410 236${hem}Q12 80 102 56Q118 40 122 10z`;
		// Where the pleats meet the hem, 64 apart. The middle one, 214, is the point from which
		// the next lines measure how far a pleat leans.
		const pleats = [86, 150, 214, 278, 342];
		// From back to front. The belt comes last because it hides the cloth's upper edge at y 10;
		// the pleats begin at 26, just under it.
		return [
			faint(0.35, at(0, 12, shape(cloth, "#4a3a6a"))),
			shape(cloth, "#7fd8be"),
			pleats
				.map((x) => {
					// Draws the pleats together towards the waist. What is 256 wide at the hem,
					// from 86 to 342, becomes 87 wide at the top, from about 166 to 254.
					const top = 210 + (x - 214) * 0.34;
					// A wedge: a point at the top, and 24 wide at the hem. The first curve is
					// pushed outwards by up to 15 for the outer pleats and not at all for the
					// middle one, so the skirt looks round.
					return shape(
						`M${x} 236Q${(x + top) / 2 + (x - 214) * 0.12} 120 ${top} 26Q${(x + top) / 2 + 16} 130 ${x + 24} 246z`,
						"#68c6ab",
					);
				})
				.join(""),
			line(`M410 236${hem}`, "#ffe08a", 9),
			line("M18 190Q210 226 402 190", "#e9fff4", 6),
			box(116, 4, 188, 18, "#ffe08a", 9),
		].join("");
	});

	/** The way to the ball, as one sees it from here. */
	const hull = picture("boat from below", 420, 170, () =>
		[
			faint(0.5, oval(210, 46, 206, 26, "#e6fbff")),
			shape("M30 44Q210 6 390 44Q350 118 210 126Q70 118 30 44z", "#2f6f8a"),
			shape("M30 44Q210 6 390 44Q300 72 210 74Q120 72 30 44z", "#4f93ab"),
			line("M210 70V122M120 62Q130 96 150 112M300 62Q290 96 270 112", "#23576e", 5),
			line("M330 92L372 160", "#c98f5a", 9),
			oval(378, 160, 13, 9, "#c98f5a"),
		].join(""),
	);

	/** Let down from there, for whom it may concern. */
	const notice = picture(
		{ name: "notice on a rope", tells: true },
		230,
		330,
		() =>
			line("M116 0V190", "#c9a25a", 7) +
			line("M44 214L116 172L186 212", "#c9a25a", 6) +
			shape("M10 206L222 198L228 318L4 326z", "#8f5f3a") +
			shape("M18 214L214 207L219 310L13 317z", "#c98f5a") +
			line("M18 264L216 258", "#a8713f", 4) +
			disc(44, 216, 7, "#6b4a2c") +
			disc(186, 212, 7, "#6b4a2c"),
	);

	/** Half of an open scallop, with its hinge at one edge: ribs spread from there to a wavy rim. */
	const valve = (name: string, isUp: boolean, long: number, colors: readonly [`#${string}`, `#${string}`]) =>
		picture(name, 720, long + 80, () => {
			// The frame is 80 higher than the shell, 40 at either end. With `long` 400 and the
			// shell upright, the hinge is at y 440 and the top of the rim at 40; the lower shell
			// has its hinge at 40 and grows downwards.
			const hinge = isUp ? long + 40 : 40;
			// A point of the shell as "x y" for a path. `rib` goes from 0 at the left to 9 at the
			// right and may be a fraction; `far` is 0 at the hinge and 1 at the rim, and more than
			// 1 for the bends beyond it.
			const on = (rib: number, far: number) => {
				// Slightly more than half a turn: -0.02 of pi at rib 0 and 1.02 at rib 9. The
				// outermost ribs thus dip a little past the hinge. Rib 4.5 gives exactly half of
				// pi, straight away from it.
				const angle = Math.PI * (1.04 * (rib / 9) - 0.02);
				// Distance from the hinge along the shell's axis. It is below zero at both ends,
				// where the sine is negative.
				const up = long * far * Math.sin(angle);
				// The half width is 328 whatever `long` is, so the two shells match in width
				// though one is 400 and the other 330 long. The minus before the cosine puts rib 0
				// on the left.
				return `${Math.round(360 - 328 * far * Math.cos(angle))} ${Math.round(isUp ? hinge - up : hinge + up)}`;
			};
			// Nine wedges that all start at the hinge. The bend lies 1.14 times as far out as the
			// ends, which gives each wedge its rounded tip and the rim its waves.
			const ribs = (far: number) =>
				times(9, (i) => `M360 ${hinge}L${on(i, far)}Q${on(i + 0.5, far * 1.14)} ${on(i + 1, far)}z`);
			// The same waves as one open line from left to right, without going back to the hinge.
			const ring = (far: number) =>
				`M${on(0, far)}${times(9, (i) => `Q${on(i + 0.5, far * 1.1)} ${on(i + 1, far)}`)}`;
			// The dark wedges come first and the coloured ones, a little narrower and shorter, on
			// top: from 0.04 to 0.96 of a rib and 0.965 of the length. What stays uncovered is the
			// outline and the grooves. With nine ribs and two colours, both outer ribs get the
			// first colour.
			return (
				shape(ribs(1), "#b497d3") +
				times(9, (i) =>
					shape(
						`M360 ${hinge}L${on(i + 0.04, 0.965)}Q${on(i + 0.5, 1.1)} ${on(i + 0.96, 0.965)}z`,
						colors[i % 2],
					),
				) +
				faint(0.5, line(ring(0.84) + ring(0.68), "#c3a9df", 6))
			);
		});
	/** She sits where they meet: one leans behind her, the other one lies before her. */
	const backrest = valve("shell behind her", true, 400, ["#f6ecfd", "#e6d6f5"]);
	// Listed after her, so that it covers what is behind it. At -135 its hinge, 165 above the
	// middle of the picture, comes to y 30; the backrest at 230 has its hinge 200 below its
	// middle, also at 30. Move one and the shell comes apart.
	const seat = valve("shell below her", false, 330, ["#dcc8ef", "#cdb5e6"]);

	// The type asks for one picture per tool, so a tool that is added to `TOOLS_4102` doesn't
	// compile until it has a look here.
	const pictures: Readonly<Record<keyof typeof TOOLS_4102, Picture>> = {
		小刀: pocketKnife,
		高跟鞋: icon("high-heeled-shoe"),
		剃刀: icon("razor"),
		刮刀: scraper(),
		剔甲器: nailPick(),
		针刺: icon("sewing-needle"),
		指甲剪: nailClippers(),
		镊子: tweezers(),
		锉刀: nailFile(),
		药膏: ointment(),
		抹布: rag(),
	};
	// Takes a tool's name, the layer or layers it works on, the layer that appears then, and a
	// hint. Chains come from repeated names: the clippers turn "long nails" into "rough nails",
	// and the file turns those into "smooth nails". With undefined, nothing new appears.
	const tool = toolItems(pictures);
	/** She sits opposite, so her toes point at us: all that belongs to the foot stands on its head. Her left foot is on our right. */
	const FOOT = { x: 76, y: -172, scale: 0.52 };
	// Meant for pictures in the foot's frame of 620 by 860, as the sand and the shoe are: with one
	// place and one scale they fall on each other. The minus turns them over, and that is why
	// `spot` adds the y distance instead of subtracting it.
	const onFoot = (name: string, look: Picture) =>
		thing(name, look).at(FOOT.x, FOOT.y).scaled(FOOT.scale, -FOOT.scale);
	/** A place on the foot, by its place in the foot's own picture. */
	const spot = (x: number, y: number) =>
		[FOOT.x + (x - 310) * FOOT.scale, FOOT.y + (y - 430) * FOOT.scale] as const;
	// Comes to about (153, -205) on the stage: 148 to the right of the foot's middle, times 0.52,
	// added to 76, and 64 above it in the picture, which ends up 33 lower.
	const SORE = spot(458, 366);
	// Worked out as stage points, since the oysters aren't turned over with the foot. Both are in
	// one group, "shells", so the knife takes them off in one go.
	const SHELLS = [spot(212, 322), spot(270, 466)];
	/** They have crept under her nails, and look out beside them. */
	const SNAILS = [spot(216, 122), spot(402, 118), spot(544, 216)];

	// The order of the layers shows what must go first: scales, oysters, hair and mud lie on each
	// other in that order and come off the other way round, and the long nails cover the snails.
	// Ointment and shoe write `onto` after the spread, so that their own two targets replace what
	// `tool` may have set, with the sore place named before the whole foot. The shoe waits for
	// both "cream" and "smooth nails", the ends of two chains.
	return {
		row: {
			configId: 4102,
			levelName: "人鱼长脚了",
			title: "人鱼女友长出脚，今晚有舞会！\n修好脚，最后穿鞋",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		...barScene(Level4102, {
			place: underwater({ only: ["weeds", "bubbles"] }),
			things: [
				thing("", hull).at(-240, 672).scaled(0.56),
				thing("", notice)
					.at(-242, 522)
					.holding(
						words("今晚舞会", 42, [186, 50], 0x5a3216).at(0, -74),
						words("请上岸", 42, [186, 50], 0x5a3216).at(0, -124),
					),
				thing("", backrest).at(0, 230),
				// The neighbours have never seen feet.
				animal(
					"gaper",
					"blowfish",
					{ size: 150, shadow: false, mirrored: true },
					{ idle: posing({}, { face: "startled", watches: "right" }) },
				)
					.at(-318, -290)
					.above(1),
				animal(
					"stares",
					"tropical-fish",
					{ size: 130, shadow: false },
					{ idle: posing({}, { face: "startled", watches: "down" }) },
				).at(296, 452),
				// She sits farther back than her foot.
				person(
					"nvyou",
					"woman",
					{ clothes: "swimsuit", top: "mint", hat: comb, shadow: false, legs: false },
					{
						idle: posing(
							{ handL: [84, 200], handR: [112, 92], head: -7, lean: -4 },
							{ face: "alarmed", looks: "down", watches: "down" },
						),
						later: wave({ face: "happy" }),
						idle_shibai: rage(),
					},
				)
					.at(0, -90)
					.scaled(1.5),
				thing("", seat).at(0, -135),
				// The other one has come out well.
				thing("good foot", footBack(SKIN)).at(-134, -108).scaled(0.42).turned(172),
				thing("", footNails("smooth")).at(-134, -108).scaled(0.42).turned(172),
				onFoot("foot", footBack(SKIN)),
				onFoot("scales", footScales()),
				group(
					"shells",
					SHELLS.map(([x, y]) => thing("", icon("oyster", 84)).at(x, y)),
				),
				// What has grown on it down here is as green as weed.
				onFoot("hair", footHair("#1c7a48")),
				onFoot("mud", mud),
				onFoot("rough nails", footNails("rough")).hidden(),
				onFoot("smooth nails", footNails("smooth")).hidden(),
				group(
					"sand",
					SNAILS.map(([x, y]) => thing("", icon("spiral-shell", 42)).at(x, y)),
				),
				onFoot("long nails", footNails("long")),
				thing("urchin", urchin).at(...SORE),
				thing("lump", lump)
					.at(...SORE)
					.hidden(),
				thing("sore", sore)
					.at(...SORE)
					.hidden(),
				thing("cream", cream)
					.at(...SORE)
					.hidden(),
				onFoot("heel", shoe).hidden(),
				thing("", skirt).at(-10, 84),
				worker("jiao_zhijia", TOOLS_4102, pictures).at(...spot(310, 160)),
				worker("jiao_jiaomao", TOOLS_4102, pictures).at(...spot(310, 430)),
				worker("jiao_sipi", TOOLS_4102, pictures).at(...spot(300, 440)),
				worker("jiao_nongbao", TOOLS_4102, pictures).at(...SORE),
				new Thing("jiao").at(0, -130).size(460, 460),
				// What can hurt her does so there, and nowhere else.
				new Thing("sore foot").at(FOOT.x - 2, -222).size(236, 336),
				thing("jiaoyin", kick).at(0, -40).scaled(0.3).above(18).hidden(),
				group(
					"win",
					thing("", stage()),
					person(
						"ren_yu",
						"woman",
						{
							clothes: "frock",
							top: "mint",
							trim: "gold",
							shoes: "red",
							heels: true,
							hat: icon("spiral-shell", 90),
						},
						{ idle: swim({ face: "happy" }) },
					)
						.at(-70, -280)
						.scaled(1.12),
					person("wang_zi", "prince", { clothes: "suit", top: "blue" }, { idle: adore() })
						.at(216, -280)
						.scaled(1.12),
				)
					.above(16)
					.hidden(),
			],
			onto: "jiao",
			items: {
				指甲剪: tool("指甲剪", "long nails", "rough nails", "用指甲剪剪短右边那只脚的趾甲"),
				剔甲器: tool("剔甲器", "sand", undefined, "趾甲剪短了，用剔甲器勾走小海螺"),
				锉刀: tool("锉刀", "rough nails", "smooth nails", "剪过的趾甲毛毛的，用锉刀磨平"),
				剃刀: tool("剃刀", "hair", undefined, "脚毛又绿又长，用剃刀剃掉"),
				抹布: tool("抹布", "mud", undefined, "用抹布擦掉脚背上的泥"),
				小刀: tool("小刀", "shells", undefined, "剃掉脚毛、擦掉泥，再用小刀撬牡蛎"),
				刮刀: tool("刮刀", "scales", undefined, "牡蛎搬走了，用刮刀刮掉死皮"),
				镊子: tool("镊子", "urchin", "lump", "用镊子夹走海胆"),
				针刺: tool("针刺", "lump", "sore", "海胆留下的泡，用针刺挑破"),
				药膏: {
					...tool("药膏", ["sore", "lump"], "cream", "先用针刺挑破泡，再抹药膏"),
					onto: ["sore foot", "jiao"],
				},
				高跟鞋: {
					...tool("高跟鞋", ["cream", "smooth nails"], "heel", "其他都好了，最后把高跟鞋给右边的脚"),
					onto: ["sore foot", "jiao"],
				},
			},
			voices: { nvyou: "woman", ren_yu: "woman", wang_zi: "man" },
			lines: {
				21: ["nvyou", "泡还鼓着，一压可疼了！"],
				20: ["nvyou", "脚还没弄好，一穿准疼！"],
				1: ["nvyou", "我有脚啦！……怎么还长绿毛？"],
				2: ["nvyou", "疼疼疼！人家的脚，还没准备好呢！"],
				18: ["nvyou", "泡还鼓着呢，药膏一压……疼疼疼！"],
				3: ["wang_zi", "亲爱的，你跳得真特别！"],
				4: ["ren_yu", "谢谢，我……总想甩尾巴。"],
				12: ["nvyou", "趾甲太长，把小海螺挡住了！"],
				13: ["nvyou", "趾甲缝里还住着小海螺呢！"],
				14: ["nvyou", "牡蛎叫脚毛缠住了，撬不动！"],
				19: ["nvyou", "牡蛎糊在泥里，刀一滑就危险！"],
				15: ["nvyou", "死皮还压在牡蛎底下呢！"],
				22: ["nvyou", "硬刮泥巴？好疼！来点软的！"],
				16: ["nvyou", "海胆还坐在那儿，它先来的！"],
				17: ["nvyou", "海胆走了，留下个泡……鼓鼓的，好胀。"],
				1001: effect("hit", "4102_kick"),
				1002: voice("4102_clip", "哈哈，那是我的贝壳！", "woman"),
				1003: voice("4102_file", "痒！原来脚会痒！", "woman"),
			},
		}),
	};
});
