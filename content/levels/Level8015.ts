/*
 * Builds a song-guessing level in which two children sing from inside a broken television. One
 * function draws the set in both its states, snow and a working picture, and a separate drawing of
 * its lower case goes in front of the children. Their descriptions serve the stage as well as the
 * small figures on the screen. The returned object passes all this to listening, with the working
 * set hidden at first.
 */
import { Level8015 } from "../../game/subLevelCode8/Level8015";
import { breathe, doll, halfOf, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { television } from "../kit/things";
import { level } from "../level";
import { listening } from "../scene/listening";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { group, thing } from "../scene/thing";

export default level(Level8015, () => {
	// Size of the set without its aerials, for which the pictures add 70. The screen follows from
	// it: 720 - 92 = 628 by 470 - 196 = 274. The button and the places in the scene are plain
	// numbers and do not follow.
	const SIZE = { width: 720, height: 470 };
	// Head, look and pose, in this order. As const keeps it a fixed tuple, so the on-air picture
	// can take head and look by position; it leaves the pose unused.
	const brother = [
		"boy",
		{ clothes: "tshirt", top: "mint" },
		posing({ handL: [16, 130], handR: [44, 146], lean: -6, head: -6 }, { face: "stuffed", watches: "right" }),
	] as const;
	// Her hands mirror his: his left at [16, 130] is her right, his right at [44, 146] her left.
	// He watches right and she left, so he has to be the one on the left.
	const sister = [
		"girl",
		{ clothes: "tshirt", top: "purple" },
		posing({ handL: [44, 146], handR: [16, 130], lean: 7, head: 6 }, { face: "angry", watches: "left" }),
	] as const;
	/** An old set with two aerials; what it shows counts from the corner of its screen. */
	const SCREEN = { width: SIZE.width - 92, height: SIZE.height - 196 };
	// Draws the whole set around whatever is shown; the ground colour goes under it. The snow
	// stays inside the screen through its remainders: x is at most 18 + 569 and a flake at most 26
	// wide, so it ends by 613 of 628. Flake 1 lies at 18 + 248 = 266 and 14 + 150 = 164. Nothing
	// is random, so each drawing gives the same snow.
	const oldSet = (name: string, ground: string, shown: () => string) =>
		picture(name, SIZE.width, SIZE.height + 70, () => {
			// The case starts 66 down and the aerials end at 70. They are drawn before it, so
			// their feet vanish behind its edge.
			const [wide, high] = [SIZE.width, SIZE.height];
			return (
				line("M250 70L176 8M470 70L548 14", "#6b7590", 9) +
				disc(176, 10, 11, "#c9d3e2") +
				disc(548, 14, 11, "#c9d3e2") +
				at(
					0,
					66,
					box(90, high - 16, 60, 22, "#5a2f22", 6) +
						box(wide - 150, high - 16, 60, 22, "#5a2f22", 6) +
						box(0, 0, wide, high - 6, "#a8492c", 44) +
						box(6, 4, wide - 12, high - 22, "#e0764a", 40) +
						box(34, 28, wide - 68, high - 172, "#6b2f22", 34) +
						box(46, 40, SCREEN.width, SCREEN.height, ground, 28) +
						at(46, 40, shown()) +
						disc(wide - 76, high - 52, 19, "#ffe0a0") +
						disc(wide - 130, high - 52, 19, "#ffe0a0") +
						line(`M${wide - 76} ${high - 66}v14M${wide - 140} ${high - 60}l10 8`, "#a8492c", 6) +
						line(`M60 ${high - 62}H210M60 ${high - 50}H210M60 ${high - 38}H210`, "#a8492c", 5),
				)
			);
		});
	/** The lower part of its case, behind which they have climbed in. */
	const front = picture("front of the television", SIZE.width, SIZE.height + 70, () => {
		// top is the lower end of the screen, 40 + 274 = 314. Outline, small knobs and slots
		// repeat those of oldSet at the same coordinates, so a change to one needs the same change
		// in the other. The large knob is centred at 66 + 314 + 60 = 440 in a picture 540 high,
		// 170 below its middle. With the front at 193 this gives the button's 23; its 112 is twice
		// the radius of 56.
		const [wide, high, top] = [SIZE.width, SIZE.height, 40 + SCREEN.height];
		return at(
			0,
			66,
			shape(
				`M6 ${top}H${wide - 6}V${high - 58}Q${wide - 6} ${high - 18} ${wide - 46} ${high - 18}H46Q6 ${high - 18} 6 ${high - 58}z`,
				"#e0764a",
			) +
				// Its largest knob lets them begin.
				disc(wide / 2, top + 62, 62, "#a8492c") +
				disc(wide / 2, top + 60, 56, "#f2a27c") +
				box(34, top - 4, wide - 68, 16, "#6b2f22", 6) +
				box(34, top - 4, wide - 68, 6, "#f2a27c", 3) +
				disc(wide - 76, high - 52, 19, "#ffe0a0") +
				disc(wide - 130, high - 52, 19, "#ffe0a0") +
				line(`M${wide - 76} ${high - 66}v14M${wide - 140} ${high - 60}l10 8`, "#a8492c", 6) +
				line(`M60 ${high - 62}H210M60 ${high - 50}H210M60 ${high - 38}H210`, "#a8492c", 5),
		);
	});
	/** What it stands on. */
	const sideboard = picture(
		"sideboard",
		750,
		240,
		() =>
			box(0, 0, 750, 240, "#7d4a30", 8) +
			box(0, 0, 750, 22, "#b9774a", 6) +
			[20, 262, 504]
				.map((x) => box(x, 36, 226, 190, "#96593a", 6) + disc(x + 113, 66, 9, "#f0c070"))
				.join(""),
	);
	/** It has given up: nothing but snow. */
	const broken = oldSet("broken television", "#54698f", () =>
		times(110, (i) =>
			faint(
				0.4,
				box(
					18 + ((i * i * 37 + i * 211) % (SCREEN.width - 58)),
					14 + ((i * i * 53 + i * 97) % (SCREEN.height - 36)),
					8 + (i % 4) * 6,
					5,
					"#b9cbe6",
				),
			),
		),
	);

	/** It works again, and shows this very room: the two of them, and the television between them. */
	const onAir = oldSet("television on air", "#a9dcf5", () =>
		[
			box(0, 236, SCREEN.width, 94, "#c98f5c", 28),
			hang(television({ width: 110, height: 84, on: true }), 314, 190),
			...[brother, sister].map(([head, look], i) =>
				hang(
					halfOf(`${head} on air`, doll(head, { ...look, holds: icon("microphone", 90) }), 30),
					200 + i * 100,
					162,
					0.56,
				),
			),
			disc(30, 30, 13, "#f0464d"),
		].join(""),
	);

	// Both states of the set and its front share the spot 0, 193, so they cover one another
	// exactly. The sideboard is also placed twice, in the scenery and under the front, both at
	// -174; move them together. A fifth entry in a song is a second icon.
	return {
		row: {
			configId: 8015,
			levelName: "动画片没画面",
			title: "电视坏了，哥哥妹妹来唱主题曲！\n按下播放，猜猜是哪部动画片",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [0, 250], width: 740, without: ["errorPill", "play"] },
		...listening(
			Level8015,
			livingRoom({ only: ["window"] }),
			[brother, sister],
			[
				[["gallop", "reed", "siren"], "《消防车小红》", "快让路", "fire-engine"],
				[
					["bullfighter", "reed", "drill"],
					"《楼上又装修》",
					"又是星期天",
					"man-construction-worker",
					"hammer",
				],
				[["funeral", "marimba", "keyboard"], "《加班的蜗牛》", "天亮才打一行", "snail"],
				[["fate", "strings", "thunder"], "《雷公打喷嚏》", "记得带伞", "cloud-with-lightning"],
				[["creeping", "pluck", "clock"], "《钟楼里的老鼠》", "一秒响一下", "mouse-face"],
				[["newYear", "zheng", "firecrackers"], "《年兽快跑》", "捂好耳朵", "dragon-face"],
				[["waltz", "strings", "splash"], "《河马跳水队》", "裁判全湿了", "hippopotamus"],
				[["organ", "strings", "ghost"], "《小鬼找妈妈》", "半夜别回头", "ghost"],
				[["jasmine", "flute", "phone"], "《奶奶快接电话》", "她在找眼镜", "old-woman", "telephone"],
				[["school", "box", "fart"], "《臭鼬上学记》", "快开窗", "skunk"],
			],
			{
				says: "电视好了！……怎么在播我们？",
				blames: "不像吗？！",
				stands: [-160, 1.13, 222],
				lamp: picture("light behind a shadow", 172, 172, () => disc(86, 86, 84, "#ffe7a6")),
				button: [23, 112],
				before: [group("front", thing("", sideboard).at(0, -174), thing("", front).at(0, 193))],
				shows: [
					person(
						"",
						"old-woman",
						{ build: "small", clothes: "frock", top: "yellow" },
						{ idle: breathe({ back: true, thing: icon("popcorn", 110) }) },
					)
						.at(-95, -550)
						.scaled(2.05),
					animal("", "cat", { size: 170 }, { idle: breathe() }).at(215, -440),
				],
			},
			motto("兄妹电视台", "blue", -40),
			thing("", sideboard).at(0, -174),
			thing("broken", broken).at(0, 193),
			thing("on air", onAir).at(0, 193).hidden(),
		),
	};
});
