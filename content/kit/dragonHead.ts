import { disc, line, type Markup, shape } from "./shapes";

/** The head of a green dragon that looks to the left, 168 wide and 204 high; its mouth is open, since it is hungry. */
export const dragonHead = (): Markup =>
	// Horns, and the mane behind the cheeks.
	line("M104 62Q112 36 104 14M110 40Q122 34 128 20M132 66Q146 46 146 28", "#c98a1e", 15) +
	line("M104 62Q112 36 104 14M110 40Q122 34 128 20M132 66Q146 46 146 28", "#ffd05a", 9) +
	shape(
		"M92 56Q122 34 142 56L164 58L156 84L168 104L152 122L160 150L136 152L126 178L106 162L84 182L76 156L54 160L62 134z",
		"#ee6a2c",
	) +
	shape(
		"M96 64Q124 48 138 66L152 74L146 92L154 108L142 122L144 138L126 142L118 160L102 148L86 164L80 144L66 146z",
		"#ffb53c",
	) +
	// The lower jaw hangs open: it is hungry.
	shape("M88 118Q56 146 26 140Q14 134 20 126Q48 122 66 104z", "#1f8a4c") +
	shape("M84 108Q56 134 30 130Q44 118 48 104z", "#a61f3c") +
	shape("M70 118Q54 130 36 128Q50 114 66 110z", "#ff7f9a") +
	shape("M34 130L38 118L45 129zM50 128L55 116L61 123z", "#ffffff") +
	// Skull and snout are one.
	shape(
		"M146 96Q148 138 108 140Q88 140 80 116Q54 112 22 112Q2 112 4 92Q6 74 26 76Q52 76 66 66Q80 46 108 48Q144 52 146 96z",
		"#1f8a4c",
	) +
	shape(
		"M140 95Q142 132 108 134Q92 134 86 110Q54 106 24 106Q9 106 10 93Q12 81 27 82Q56 82 70 71Q82 53 108 54Q138 58 140 95z",
		"#45bf70",
	) +
	shape("M12 98Q50 92 86 108Q54 106 24 106Q14 106 12 98z", "#f7d774") +
	shape("M22 108L27 121L34 108zM46 109L51 121L58 110z", "#ffffff") +
	disc(20, 88, 4, "#17663a") +
	disc(88, 82, 18, "#ffffff") +
	disc(82, 84, 9, "#2b2033") +
	disc(79, 80, 3, "#ffffff") +
	line("M68 64Q86 52 108 70", "#ffb53c", 9) +
	disc(112, 112, 10, "#7fdc98") +
	line("M10 100Q-2 126 12 146", "#ffd05a", 5);
